/** In a browser the app starts anew when a provider's page leads back: at the screen beneath the sign-in group. */
export { usePageBeneath as useReturnPath } from './usePageBeneath.web';
