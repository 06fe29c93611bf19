/** Where a provider's page leads back to: on the phone to the screen that opened it, which then closes by itself. */
export const useReturnPath = () => () => '/sign-in';
