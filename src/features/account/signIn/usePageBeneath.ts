/** What lies beneath the sign-in group. A phone never starts within it with anything beneath. */
export const usePageBeneath = () => () => '/';
