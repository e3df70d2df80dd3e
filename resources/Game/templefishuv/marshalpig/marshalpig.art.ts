export { default } from '../../fishuv/marshalpig/marshalpig.art';
