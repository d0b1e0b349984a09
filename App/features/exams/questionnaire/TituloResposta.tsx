/*
 * Draws a bold heading that screen readers announce as a header. Its colour passes through
 * `readableColor` together with the theme's colours, so it depends on the current theme.
 */
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {Colors} from '@/theme/Colors';
import {readableColor} from '@/theme/readableColor';
import {useTemaService} from '@/theme/useTemaService';

export function TituloResposta({children}: {children: string}) {
  const {colors} = useTemaService();
  return (
    <SharedTextoBody1Component
      accessibilityRole="header"
      style={{fontWeight: 'bold', color: readableColor(Colors.jellyBean, colors)}}>
      {children}
    </SharedTextoBody1Component>
  );
}
