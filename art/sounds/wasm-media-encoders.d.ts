/** What music needs of the package. */
declare module 'wasm-media-encoders' {
  interface Mp3Encoder {
    configure(how: { sampleRate: number; channels: 1 | 2; bitrate: 32 | 48 | 64 }): void;
    /**
     * The bytes belong to the encoder: copy them before the next call to encode or finalize.
     */
    encode(channels: readonly Float32Array[]): Uint8Array;
    finalize(): Uint8Array;
  }

  export function createMp3Encoder(): Promise<Mp3Encoder>;
}
