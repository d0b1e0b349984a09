/*
 * Renders the home banners against the local server and checks that their final width doesn't
 * depend on which request answers last. Each run delays one of two requests, waits for the
 * finished row and measures a banner.
 */
import {screen} from '@testing-library/react-native';
import {Dimensions, StyleSheet} from 'react-native';

import {keyValue} from '@/core/platform/storage/keyValue';
import {localServer} from '@/testing/localServer';
import {renderInApp} from '@/testing/renderInApp';
import {HomeBannersComponent} from './HomeBannersComponent';
import {larguraInicial} from './larguraBanner';

const server = localServer();
const ativa = (nmDisciplina: string) => ({cdShortname: nmDisciplina, nmDisciplina, flAtivo: true});

test.each(['listarDisciplinaNaoCurricular', '/permissao/autorizacao'])(
  'the banners are as wide when %s answers last',
  async ultimo => {
    await keyValue.set('permissoes', '');
    await server.control.set('123456-7', 'permissoes', {MENU_LATERAL_ATIVIDADES_EXTENSAO: true});
    const disciplinas = [ativa('CALOURO LIVE'), ativa('SEMANA DE CONHECIMENTOS GERAIS')];
    await server.control.set('123456-7', 'disciplinasNaoCurriculares', disciplinas);
    // The delay of 300 ms holds this one answer back behind the other.
    await server.control.fault(ultimo, {delay: 300});
    await renderInApp(<HomeBannersComponent />);

    // The row replaces the placeholder only when all loading is over, so finding this banner means
    // the width is settled.
    await screen.findByRole('button', {name: /^Projeto de Extensão/});
    const banner = screen.getByRole('button', {name: /^Aula Inaugural/});
    const {width} = Dimensions.get('window');
    // Three banners count here: inaugural class, general knowledge week and extension. On a phone
    // three don't fit side by side, so the initial width has to remain.
    expect(StyleSheet.flatten(banner.props.style).width).toBe(
      larguraInicial({largura: width, isTablet: false}),
    );
  },
);
