/*
 * Loads the details of one structured class by its `idPeConteudo` and shows them in up to four
 * titled sections. `Secao` takes a list and a function that turns one item into text, so each
 * section can read a differently shaped item. A section without items disappears, leaving the
 * others in place.
 */
import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';

import type {AulaEstruturada} from '@/api/main/lyceum/planoEnsinoTypes';
import {useLoad} from '@/core/hooks/useLoad';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import {LoadedContent} from '@/shared/screens/LoadedContent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {buscarDetalheDaAula} from './buscarDetalheDaAula';

/**
 * A book's text leaves out missing parts along with their separators. Title "A", publication
 * "2020" and author "B" give "A • 2020" with "B" on the next line; without the publication the
 * first line is just "A", and with the author alone there is no empty line above it.
 */
export function AulaEstruturadaDetalheComponent({idPeConteudo}: Pick<AulaEstruturada, 'idPeConteudo'>) {
  const carga = useLoad(() => buscarDetalheDaAula(idPeConteudo));
  return (
    <LoadedContent
      load={carga}
      placeholder={<SharedListagemPlaceHolderComponent qtItens={4} height={180} />}
      defaultFailureText="Não foi possível carregar a aula.">
      {aula => (
        <>
          <Secao titulo="Orientação de Estudos" itens={aula.orientacaoAula}>
            {orientacao => orientacao}
          </Secao>
          <Secao titulo="Material de Estudo" itens={aula.materialEstudo}>
            {({nomeMaterial}) => nomeMaterial}
          </Secao>
          <Secao titulo="Habilidades e Competências" itens={aula.habilidadesCompetencias}>
            {({habilidade}) => habilidade}
          </Secao>
          <Secao titulo="Livros e Referências" itens={aula.livrosReferencias}>
            {({titulo, publicacao, autor}) =>
              [[titulo, publicacao].filter(Boolean).join(' • '), autor].filter(Boolean).join('\n')
            }
          </Secao>
        </>
      )}
    </LoadedContent>
  );
}

interface SecaoProps<Item> {
  titulo: string;
  /** Undefined if they could not be loaded. */
  itens: readonly Item[] | undefined;
  /**
   * Called once for each item; the result follows the bullet.
   */
  children: (item: Item) => ReactNode;
}

function Secao<Item>({titulo, itens, children}: SecaoProps<Item>) {
  // Covers both an empty list and one that couldn't be loaded, so a title never stands without
  // items. The student sees no difference between the two.
  if (!itens?.length) return null;
  return (
    <SharedContainerListagemComponent>
      <SharedTextoSpanComponent accessibilityRole="header" style={styles.titulo}>
        {titulo}
      </SharedTextoSpanComponent>
      {itens.map((item, posicao) => (
        <SharedTextoSpanComponent key={posicao}>• {children(item)}</SharedTextoSpanComponent>
      ))}
    </SharedContainerListagemComponent>
  );
}

const styles = StyleSheet.create({titulo: {fontWeight: 'bold', marginBottom: 5}});
