/*
 * Lists the eight service tiles as fixed data: a Portuguese title, the name of a route, a theme
 * colour and an icon name. The order of the array is the order that a reader of the list gets. It
 * is `readonly`, so code that wants another order or a subset has to make a copy.
 */
import type {RouteName} from '@/core/navigation/routeTypes';
import {Colors} from '@/theme/Colors';

interface TileDeServico {
  titulo: string;
  /**
   * `Extract` keeps just those names that also exist in `RouteName`. If a route is renamed there,
   * its old name drops out of this union and the tile that still uses it no longer compiles. A
   * tile for a further route needs its name added here first.
   */
  rota: Extract<
    RouteName,
    | 'AtualizarDadosScreen'
    | 'CarteirinhaScreen'
    | 'CertificadoParcialScreen'
    | 'DeclaracoesScreen'
    | 'DocumentacaoAcademicaScreen'
    | 'SolicitacaoServicosScreen'
    | 'AndamentoServicosScreen'
    | 'ListaAceitesScreen'
  >;
  cor: string;
  icone: string;
}

export const tilesDeServicos: readonly TileDeServico[] = [
  {
    titulo: 'Atualizar dados cadastrais',
    rota: 'AtualizarDadosScreen',
    cor: Colors.yellowOrange,
    icone: 'add-to-home-screen',
  },
  {titulo: 'Carteirinha', rota: 'CarteirinhaScreen', cor: Colors.platinatePurple, icone: 'badge'},
  {
    titulo: 'Certificado parcial',
    rota: 'CertificadoParcialScreen',
    cor: Colors.bostonBlue,
    icone: 'library-books',
  },
  {titulo: 'Declarações', rota: 'DeclaracoesScreen', cor: Colors.lightSeaGreen, icone: 'menu-book'},
  {
    titulo: 'Documentação Acadêmica',
    rota: 'DocumentacaoAcademicaScreen',
    cor: Colors.eggplant,
    icone: 'insert-drive-file',
  },
  {
    titulo: 'Solicitação de Serviços',
    rota: 'SolicitacaoServicosScreen',
    cor: Colors.jellyBeanLight,
    icone: 'maps-ugc',
  },
  {
    titulo: 'Andamento de Serviços',
    rota: 'AndamentoServicosScreen',
    cor: Colors.tundora,
    icone: 'hourglass-bottom',
  },
  {titulo: 'Lista de Aceites', rota: 'ListaAceitesScreen', cor: Colors.kashmirBlue, icone: 'add-task'},
];
