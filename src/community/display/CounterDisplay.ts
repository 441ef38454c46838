/** For the rows of a list, for the page of a post, and with the name beside the icon. */
export type CounterDisplay = 'small' | 'large' | 'smallWithText';
