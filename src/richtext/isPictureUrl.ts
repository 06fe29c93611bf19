/** Texts come from strangers, who may not have a file shown that lies on the device. */
export const isPictureUrl = (url: string) => /^(https?:\/\/|data:image\/)/i.test(url);
