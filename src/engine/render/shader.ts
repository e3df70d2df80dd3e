import {
  colorBitGl,
  compileHighShaderGlProgram,
  generateTextureBatchBitGl,
  getBatchSamplersUniformGroup,
  roundPixelsBitGl,
  Shader,
} from 'pixi.js';

/** Marks a corner as colourless; it travels in the place that the renderer keeps for pixel rounding, where 1 means rounding. */
export const greyFlag = 2;

const greyBit = {
  name: 'grey-bit',
  vertex: {
    header: 'out float vGrey;',
    main: 'vGrey = aTextureIdAndRound.x > 1.5 ? 1.0 : 0.0;',
  },
  fragment: {
    header: 'in float vGrey;',
    end: 'finalColor.rgb = mix(finalColor.rgb, vec3(dot(finalColor.rgb, vec3(0.299, 0.587, 0.114))), vGrey);',
  },
};

/** Draws pictures from several textures in one go, each corner with its colour, and grey where asked. */
export function createShader(maxTextures: number): Shader {
  return new Shader({
    glProgram: compileHighShaderGlProgram({
      name: 'pictures',
      bits: [colorBitGl, generateTextureBatchBitGl(maxTextures), roundPixelsBitGl, greyBit],
    }),
    resources: { batchSamplers: getBatchSamplersUniformGroup(maxTextures) },
  });
}
