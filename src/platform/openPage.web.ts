/** In a tab of its own, which gets no hold of the app's: a stranger's page could otherwise lead it elsewhere. */
export function openPage(address: string) {
  window.open(address, '_blank', 'noopener');
}
