/*
 * Picks the colour of links from the theme: `secondary` in dark mode, otherwise `primary`.
 */
import type {TemaCores} from '@/theme/colorScheme';

export const linkColor = ({isDarkMode, primary, secondary}: TemaCores) => (isDarkMode ? secondary : primary);
