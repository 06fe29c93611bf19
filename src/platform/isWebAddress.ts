/** Whether the service will take it for the address of something on the web. */
export const isWebAddress = (text: string) => /^https?:\/\/[^\s/]+\S*$/i.test(text.trim());
