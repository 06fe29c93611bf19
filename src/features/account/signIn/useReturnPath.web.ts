/** In a browser the app starts anew when a provider's page leads back: where people had been. */
export { usePageBeneath as useReturnPath } from './usePageBeneath';
