/*
 * Picks the colour of links: the theme's secondary in dark mode, otherwise its primary.
 */
import type {TemaCores} from '../../theme/temaCores';

export const corDeLink = ({isDarkMode, primary, secondary}: TemaCores) => (isDarkMode ? secondary : primary);
