/** The ways in which a list can load its pages. */
export const PagingMode = {
  PAGINATION: 'pagination',
  INFINITE: 'infinite',
  TRAILING: 'trailing',
} as const;
