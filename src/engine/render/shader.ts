/** How many textures one command may draw from: every card has room for these. */
export const mostTextures = 16;

// Marks of a corner, besides its texture's number.
/** Colourless. */
export const greyFlag = 1;
/** It covers nothing, it only adds its light: colours come multiplied with their opacity, so that is one without any. */
export const lightFlag = 2;

const vertex = `#version 300 es
layout(location = 0) in vec2 place;
layout(location = 1) in vec2 pixel;
layout(location = 2) in vec4 color;
layout(location = 3) in vec2 marks;
uniform vec2 scale;
out vec2 at;
out vec4 tint;
out float number;
out float light;
out float grey;
void main() {
  gl_Position = vec4(place * scale - 1.0, 0.0, 1.0);
  at = pixel;
  tint = vec4(color.rgb * color.a, color.a);
  number = marks.y;
  light = step(${lightFlag}.0, marks.x);
  grey = marks.x - light * ${lightFlag}.0;
}`;

const choices = Array.from({ length: mostTextures }, (_, i) => `if (number < ${i}.5) color = texture(textures[${i}], at);`);

const fragment = `#version 300 es
precision highp float;
in vec2 at;
in vec4 tint;
in float number;
in float light;
in float grey;
uniform sampler2D textures[${mostTextures}];
out vec4 pixel;
void main() {
  vec4 color;
  ${choices.join('\n  else ')}
  color *= tint;
  float brightness = dot(color.rgb, vec3(0.299, 0.587, 0.114));
  pixel = vec4(mix(color.rgb, vec3(brightness), grey), color.a * (1.0 - light));
}`;

/** Draws pictures from several textures in one go, each corner with its colour, grey or as mere light where asked. */
export function createProgram(gl: WebGL2RenderingContext): WebGLProgram {
  const program = gl.createProgram();
  for (const [type, source] of [
    [gl.VERTEX_SHADER, vertex],
    [gl.FRAGMENT_SHADER, fragment],
  ] as const) {
    const shader = gl.createShader(type) as WebGLShader;
    gl.shaderSource(shader, source);
    gl.compileShader(shader);
    gl.attachShader(program, shader);
  }
  // The card prepares it on its own: whoever asks how it went would have to wait.
  gl.linkProgram(program);
  return program;
}
