/*
 * Lets the applicant choose course types and areas, then opens the course screen with that choice.
 * The options come from two separate loads, while the selection is a local draft: each press
 * replaces it with a new object, and only "Filtrar" passes it on. "Fechar" goes back without
 * handing anything over. The rules for toggling, clearing and filtering come from alternarFiltro,
 * and BarraDeFiltros shows their outcome as enabled or disabled buttons.
 */
import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';

import type {UnidadeEnsino} from '@/api/gateway/captacaoTypes';
import {gatewayApi} from '@/api/gateway/GatewayApi';
import {recordsOf} from '@/core/basics/recordsOf';
import {useLoad} from '@/core/hooks/useLoad';
import {goBack} from '@/core/navigation/goBack';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import {readableWidth} from '@/shared/screens/readableWidth';
import {SharedTextoH5Component} from '@/shared/texts/SharedTextoH5Component';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {abrirEtapa} from '../flow/navegarNaInscricao';
import {alternar, alternarModalidade, podeFiltrar, podeLimpar} from './alternarFiltro';
import {BarraDeFiltros} from './BarraDeFiltros';
import {OpcoesDeFiltro} from './OpcoesDeFiltro';
import {nomeDaUnidade, TODOS} from './unidadesDeEnsino';
import {type Filtros, SEM_FILTROS} from './useBuscaDeCursos';

/**
 * EAD-PRO is tested first, so it has this fixed name whatever nomeDaUnidade returns. Other ids use
 * nomeDaUnidade, and the server's own name if that gives nothing.
 */
const nomeDoFiltro = ({idUnidadeEnsino, nmUnidadeEnsino}: UnidadeEnsino) =>
  idUnidadeEnsino === 'EAD-PRO' ? 'Profissionalizante' : nomeDaUnidade(idUnidadeEnsino) || nmUnidadeEnsino;

export default function CaptacaoInscricaoFiltrosScreen({route: {params}}: {route: {params?: Filtros}}) {
  const api = gatewayApi();
  const unidades = useLoad(() => api.getTipoCurso());
  // Independent of the load above: its sections appear once it has data, and without data they are
  // simply absent.
  const areas = useLoad(() => api.getNichosEUnidadeDeEnsino());
  // The route's parameters override the empty defaults, so a screen opened with filtrosPorNicho
  // alone keeps that list and takes filtrosPorModalidade from SEM_FILTROS. They are read at the
  // first render; later changes to the parameters don't alter the draft.
  const [filtros, setFiltros] = useState<Required<Filtros>>({...SEM_FILTROS, ...params});
  const {filtrosPorModalidade, filtrosPorNicho} = filtros;

  // Areas without a unit or a name for it are left out, because their heading would have nothing
  // to show. All area sections share the one list filtrosPorNicho, so a choice in one section
  // keeps those made in the others. The bar gets a handler only if podeLimpar or podeFiltrar
  // allows it; undefined disables the button. Clearing resets the draft and stays on this screen.
  return (
    <View style={styles.tela}>
      <View style={styles.topo}>
        <SharedButtonComponent mode="text" textColor={Colors.white} onPress={() => void goBack()}>
          Fechar
        </SharedButtonComponent>
      </View>
      <ScrollView contentContainerStyle={[readableWidth, styles.conteudo]}>
        {unidades.flFetching ? (
          <SharedListagemPlaceHolderComponent qtItens={5} height={30} />
        ) : (
          <>
            <View style={styles.titulo}>
              <SharedTextoH5Component accessibilityRole="header" style={styles.amarelo}>
                Filtros
              </SharedTextoH5Component>
              <SharedIconComponent type="MaterialCommunityIcons" name="filter-variant" color={Colors.amber} />
            </View>
            <SharedTextoSpanComponent style={styles.secao}>Pesquisar curso por:</SharedTextoSpanComponent>
            <OpcoesDeFiltro
              opcoes={[
                {valor: TODOS, texto: 'Todos os cursos'},
                ...recordsOf(unidades.data?.content).map(unidade => ({
                  valor: unidade.idUnidadeEnsino,
                  texto: nomeDoFiltro(unidade),
                })),
              ]}
              escolhidas={filtrosPorModalidade}
              onPress={valor =>
                setFiltros({
                  ...filtros,
                  filtrosPorModalidade: alternarModalidade(filtrosPorModalidade, valor),
                })
              }
            />
            {areas.data
              ?.filter(({unidadeEnsino}) => unidadeEnsino && nomeDoFiltro(unidadeEnsino))
              .map(({unidadeEnsino, nichos}, posicao) => (
                <View key={posicao}>
                  <SharedTextoSpanComponent style={styles.secao}>
                    {`Pesquisar por áreas de ${nomeDoFiltro(unidadeEnsino)}:`}
                  </SharedTextoSpanComponent>
                  <OpcoesDeFiltro
                    opcoes={recordsOf(nichos).map(({idNicho, nmNicho}) => ({valor: idNicho, texto: nmNicho}))}
                    escolhidas={filtrosPorNicho}
                    onPress={valor =>
                      setFiltros({...filtros, filtrosPorNicho: alternar(filtrosPorNicho, valor)})
                    }
                  />
                </View>
              ))}
          </>
        )}
      </ScrollView>
      <BarraDeFiltros
        onLimpar={podeLimpar(filtros) ? () => setFiltros(SEM_FILTROS) : undefined}
        onFiltrar={
          podeFiltrar(filtros)
            ? () =>
                abrirEtapa('CaptacaoInscricaoDetalheCursoScreen', {
                  ...filtros,
                  flLimpar: false,
                  flFiltrar: true,
                })
            : undefined
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  tela: {flex: 1, backgroundColor: Colors.cello},
  topo: {minHeight: 50, backgroundColor: '#011A42EB', alignItems: 'flex-end'},
  conteudo: {padding: 16},
  titulo: {flexDirection: 'row', alignItems: 'center', gap: 8},
  amarelo: {color: Colors.amber},
  secao: {color: Colors.white, fontWeight: 'bold', marginTop: 20, marginBottom: 10},
});
