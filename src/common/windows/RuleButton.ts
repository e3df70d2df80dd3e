import { Component } from '#engine/Component';
import { i18nMgr } from '#i18n/i18nMgr';
import { showWin2RankHuanlezhaRule } from '../navigation/features';

/** Shows the rules of a window when its node is tapped. */
export class RuleButton extends Component {
  /** Text key. */
  rules = '';
  params: number[] = [];
  theme = '';

  override onLoad(): void {
    this.node.events.on('click', () => showWin2RankHuanlezhaRule(i18nMgr._getLabel(this.rules, this.params), '', this.theme));
  }
}
