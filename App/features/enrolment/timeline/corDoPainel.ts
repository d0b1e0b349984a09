/**
 * The dark blue background on which an applicant sees the steps to the enrolment. It is the same in light and dark
 * mode.
 */
export const COR_DO_PAINEL = '#003D64';
