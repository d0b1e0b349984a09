/*
 * Tells the student that the virtual labs need the web version on a computer, and gives its
 * address, taken from the settings, as plain text.
 */
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {FolhaDeLaboratorio} from './FolhaDeLaboratorio';

export const LaboratoriosAvisoLabVirtualComponent = () => (
  <FolhaDeLaboratorio titulo="Disponível no Norvel Web">
    <SharedTextoSpanComponent>
      Laboratórios Virtuais não estão disponível no app Norvel. Para acessar, use o Norvel Web em um
      computador: {EnvironmentConfig.hostNorvelWeb}
    </SharedTextoSpanComponent>
  </FolhaDeLaboratorio>
);
