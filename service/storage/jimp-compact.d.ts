/** As much of it as the store and the flows use. */
declare module 'jimp-compact' {
  export default class Jimp {
    constructor(picture: { data: Uint8Array; width: number; height: number });
    static read(content: Buffer): Promise<Jimp>;
    bitmap: { width: number; height: number; data: Uint8Array };
    /** Fills the size and cuts off what hangs over. */
    cover(width: number, height: number): this;
    /** Fits into the size. */
    scaleToFit(width: number, height: number): this;
    getBufferAsync(type: string): Promise<Buffer>;
  }
}
