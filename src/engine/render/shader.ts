/** The number of textures that one command may use. Every graphics card supports this many. */
export const mostTextures = 16;

// Flags of a corner. They are stored beside its texture's number.
/** Drawn without colour. */
export const greyFlag = 1;
/** Adds its light without covering anything. As colours are multiplied by their opacity, that is a pixel with an opacity of 0. */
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

/**
 * Creates the shader program. It draws pictures from several textures with one command. Each corner has its own colour, and flags for grey
 * and for light.
 */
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
  // The graphics card compiles the program in the background. Asking for its result would wait for it.
  gl.linkProgram(program);
  return program;
}
