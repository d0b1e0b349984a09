/*
 * Lists the atlases in the order given and hands the pressed one back whole.
 */
import type {AtlasLaboratorio} from '@/api/main/ambiente/cursoTypes';
import {FolhaDeLaboratorio} from './FolhaDeLaboratorio';
import {LaboratoriosAtlasItemComponent} from './LaboratoriosAtlasItemComponent';

interface Props {
  atlas: readonly AtlasLaboratorio[];
  onAbrirAtlas: (atlas: AtlasLaboratorio) => void;
}

/**
 * The position is the key, since an atlas may lack its id.
 */
export const ListaDeAtlas = ({atlas, onAbrirAtlas}: Props) => (
  <FolhaDeLaboratorio titulo="Atlas">
    {atlas.map((item, posicao) => (
      <LaboratoriosAtlasItemComponent key={posicao} item={item} onPress={() => onAbrirAtlas(item)} />
    ))}
  </FolhaDeLaboratorio>
);
