import {
  colorBitGl,
  compileHighShaderGlProgram,
  generateTextureBatchBitGl,
  getBatchSamplersUniformGroup,
  roundPixelsBitGl,
  Shader,
} from 'pixi.js';

// Marks of a corner. They travel in the place that the renderer keeps for pixel rounding, where 1 means rounding.
/** Colourless. */
export const greyFlag = 2;
/** It covers nothing, it only adds its light: colours come multiplied with their opacity, so that is one without any. */
export const lightFlag = 4;

const flagsBit = {
  name: 'flags-bit',
  vertex: {
    header: 'out float vGrey; out float vLight;',
    main: 'vLight = aTextureIdAndRound.x > 3.5 ? 1.0 : 0.0; vGrey = aTextureIdAndRound.x - vLight * 4.0 > 1.5 ? 1.0 : 0.0;',
  },
  fragment: {
    header: 'in float vGrey; in float vLight;',
    end: 'finalColor = vec4(mix(finalColor.rgb, vec3(dot(finalColor.rgb, vec3(0.299, 0.587, 0.114))), vGrey), finalColor.a * (1.0 - vLight));',
  },
};

/** Draws pictures from several textures in one go, each corner with its colour, grey or as mere light where asked. */
export function createShader(maxTextures: number): Shader {
  return new Shader({
    glProgram: compileHighShaderGlProgram({
      name: 'pictures',
      bits: [colorBitGl, generateTextureBatchBitGl(maxTextures), roundPixelsBitGl, flagsBit],
    }),
    resources: { batchSamplers: getBatchSamplersUniformGroup(maxTextures) },
  });
}
