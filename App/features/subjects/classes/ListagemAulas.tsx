import {Fragment} from 'react';
import {StyleSheet, View} from 'react-native';

import type {Codigo} from '@/api/types';
import {isSameId} from '@/core/texts/isSameId';
import {SemConteudoComponentRefresh} from '@/shared/lists/SemConteudoComponentRefresh';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import {LoadedContent} from '@/shared/screens/LoadedContent';
import type {LoadState} from '@/shared/screens/LoadState';
import {SharedBottomSheetTitleComponent} from '@/shared/sheets/SharedBottomSheetTitleComponent';
import {SharedSeparatorComponent} from '@/shared/texts/SharedSeparatorComponent';
import {Metrics} from '@/theme/Metrics';
import {type AcoesDaLinha, ItemListagemAulaComponent} from './ItemListagemAulaComponent';
import type {LinhaAula} from './LinhaAula';

interface Props extends AcoesDaLinha {
  carga: LoadState<LinhaAula[]>;
  dsTitulo: string;
  dsVazio: string;
  cdAulaReproduzindo?: Codigo;
}

export function ListagemAulas({carga, dsTitulo, dsVazio, cdAulaReproduzindo, ...acoes}: Props) {
  const flSobPlayer = cdAulaReproduzindo !== undefined;
  return (
    <View style={styles.container}>
      <LoadedContent
        load={carga}
        placeholder={<SharedListagemPlaceHolderComponent qtItens={5} />}
        empty={<SemConteudoComponentRefresh texto={dsVazio} onRefresh={() => void carga.fetch()} />}
        defaultFailureText="Ocorreu um erro ao carregar as aulas, por favor, tente novamente.">
        {linhas => (
          <>
            <SharedBottomSheetTitleComponent>
              {flSobPlayer ? 'Próximos' : dsTitulo}
            </SharedBottomSheetTitleComponent>
            {linhas.map((linha, posicao) => (
              <Fragment key={`${linha.cdGrupo}-${linha.cdAula}-${posicao}`}>
                {posicao > 0 && linhas[posicao - 1].cdGrupo !== linha.cdGrupo && (
                  <SharedSeparatorComponent marginVertical={10} />
                )}
                <ItemListagemAulaComponent
                  linha={linha}
                  flSemArquivos={flSobPlayer}
                  flReproduzindo={isSameId(linha.cdAula, cdAulaReproduzindo)}
                  {...acoes}
                />
              </Fragment>
            ))}
          </>
        )}
      </LoadedContent>
    </View>
  );
}

const styles = StyleSheet.create({
  container: {marginHorizontal: Metrics.doubleBaseMargin, paddingBottom: 20},
});
