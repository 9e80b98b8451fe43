/** Solids are lit at their corners: flat shades, and cheap where a processor draws. Colours are the artist's own. */
export const solid = {
  vertexShader: `
    attribute vec4 tone;
    uniform vec3 ambient;
    uniform vec3 sunDirection;
    uniform vec3 sunColor;
    uniform vec4 lamps[LAMPS];
    uniform vec3 lampColors[LAMPS];
    varying vec3 shade;
    varying float depth;

    void main() {
      vec4 place = modelMatrix * vec4(position, 1.0);
      vec3 facing = normalize(mat3(modelMatrix) * normal);
      vec3 light = ambient + sunColor * max(dot(facing, sunDirection), 0.0);
      for (int i = 0; i < LAMPS; i++) {
        vec3 way = lamps[i].xyz - place.xyz;
        float reach = max(1.0 - length(way) / lamps[i].w, 0.0);
        light += lampColors[i] * reach * reach * max(dot(facing, normalize(way)), 0.0);
      }
      shade = tone.rgb * mix(light, vec3(1.0), tone.a);
      vec4 seen = viewMatrix * place;
      depth = -seen.z;
      gl_Position = projectionMatrix * seen;
    }`,
  fragmentShader: `
    uniform vec3 tint;
    uniform float alpha;
    uniform float gray;
    uniform vec3 hazeColor;
    uniform vec2 haze;
    varying vec3 shade;
    varying float depth;

    void main() {
      vec3 color = shade * tint;
      color = mix(color, vec3(dot(color, vec3(0.2126, 0.7152, 0.0722))), gray);
      color = mix(color, hazeColor, clamp((depth - haze.x) * haze.y, 0.0, 1.0));
      gl_FragColor = vec4(color, 1.0) * alpha;
    }`,
};

/** Looks into one of several pictures. Without the given slopes a chip couldn't tell how fine to read it. */
const pick = (pictures: number) =>
  pictures === 1
    ? 'vec4 texel = texture2D(pictures[0], spot);'
    : `vec4 texel;
      vec2 across = dFdx(spot);
      vec2 down = dFdy(spot);
      ${Array.from({ length: pictures }, (_, i) => `if (number < ${i}.5) texel = textureGrad(pictures[${i}], spot, across, down);`).join(' else ')}`;

/**
 * Skeletons and pictures are flat figures. They take the depth of the place where they stand, a little towards the
 * camera, so that the ground doesn't cut their feet.
 */
export const figuresOf = (pictures: number) => ({
  vertexShader: `
    attribute float depth;
    attribute vec4 tone;
    attribute vec4 goal;
    varying vec2 spot;
    varying vec4 shade;
    varying vec4 added;
    varying float number;

    void main() {
      gl_Position = projectionMatrix * viewMatrix * vec4(position, 1.0);
      gl_Position.z = depth * gl_Position.w;
      spot = uv;
      shade = tone;
      float gray = step(0.5, goal.a);
      added = vec4(goal.rgb, gray);
      number = goal.a * 255.0 - gray * 128.0;
    }`,
  fragmentShader: `
    uniform sampler2D pictures[${pictures}];
    uniform float fade;
    varying vec2 spot;
    varying vec4 shade;
    varying vec4 added;
    varying float number;

    void main() {
      ${pick(pictures)}
      #ifdef GHOST
        if (texel.a < 0.1) discard;
      #endif
      float light = dot(texel.rgb, vec3(0.2126, 0.7152, 0.0722));
      vec4 own = vec4(mix(texel.rgb, vec3(light), added.a), texel.a) * shade;
      gl_FragColor = (own + vec4(added.rgb * texel.a, 0.0)) * fade;
    }`,
});

/** A soft dark spot on the ground. */
export const shadow = {
  vertexShader: `
    varying vec2 spot;

    void main() {
      spot = position.xz;
      gl_Position = projectionMatrix * modelViewMatrix * vec4(position, 1.0);
    }`,
  fragmentShader: `
    uniform float fade;
    varying vec2 spot;

    void main() {
      float strength = max(1.0 - dot(spot, spot), 0.0);
      gl_FragColor = vec4(0.0, 0.0, 0.0, strength * 0.45 * fade);
    }`,
};

/** Behind everything: three colours by height, or a picture that shifts as the camera turns. */
export const sky = {
  vertexShader: `
    uniform vec2 opening;
    uniform mat3 turn;
    varying vec3 way;
    varying vec2 spot;

    void main() {
      way = turn * vec3(position.xy * opening, -1.0);
      spot = position.xy;
      gl_Position = vec4(position.xy, 1.0, 1.0);
    }`,
  fragmentShader: `
    uniform vec3 top;
    uniform vec3 horizon;
    uniform vec3 bottom;
    uniform sampler2D picture;
    uniform vec4 cut;
    uniform float pictured;
    uniform float fade;
    varying vec3 way;
    varying vec2 spot;

    void main() {
      float height = normalize(way).y;
      // Haze hides the edge of the ground: the horizon's colour goes on a little below it.
      vec3 color = mix(horizon, top, clamp(height * 1.6, 0.0, 1.0));
      color = mix(color, bottom, clamp(height * -3.0 - 0.3, 0.0, 1.0));
      if (pictured > 0.0) {
        vec4 texel = texture2D(picture, cut.xy + spot * cut.zw);
        color = texel.rgb + color * (1.0 - texel.a);
      }
      gl_FragColor = vec4(color, 1.0) * fade;
    }`,
};

/** A picture as big as the canvas, pixel for pixel. */
export const sheet = {
  vertexShader: `
    void main() {
      gl_Position = vec4(position.xy, 0.0, 1.0);
    }`,
  fragmentShader: `
    uniform sampler2D picture;

    void main() {
      gl_FragColor = texelFetch(picture, ivec2(gl_FragCoord.xy), 0);
    }`,
};
