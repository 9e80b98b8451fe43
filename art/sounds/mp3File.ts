import { wavFile } from './wave';

const kilobits = 48;

/** Packed to a quarter of a WAV file. The packer is loaded with the first track. */
export async function mp3File(samples: Float32Array, sampleRate: number): Promise<Uint8Array> {
  try {
    const { createMp3Encoder } = await import('wasm-media-encoders');
    const encoder = await createMp3Encoder();
    encoder.configure({ sampleRate, channels: 1, bitrate: kilobits });
    // The encoder uses its memory again.
    const [most, end] = [encoder.encode([samples]).slice(), encoder.finalize().slice()];
    return Buffer.concat([most, end]);
  } catch (error) {
    console.error('music could not be packed and is sent as it is:', error);
    return wavFile(samples);
  }
}
