// In the browser the session is a cookie that scripts can't read, so there is nothing to keep here.
export const sessionStorage = {
  getItem: () => null,
  setItem: () => undefined,
  getItemAsync: async () => null,
  setItemAsync: async () => undefined,
};
