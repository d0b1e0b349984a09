/*
 * Lists the books sent to the student, one card for each. The books are loaded when the component
 * is used, ListaNaFolha takes care of loading, failure and an empty list, and each book is then
 * drawn by CartaoDoLivro.
 */
import {StyleSheet, View} from 'react-native';

import type {LivroEnviado} from '@/api/main/ambiente/cursoTypes';
import {mainApi} from '@/api/main/MainApi';
import {dateUtil} from '@/core/dates/dateUtil';
import {useLoad} from '@/core/hooks/useLoad';
import {SharedContainerListagemComponent} from '@/shared/lists/SharedContainerListagemComponent';
import {SharedSeparatorComponent} from '@/shared/texts/SharedSeparatorComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {SharedTituloTelaComponent} from '@/shared/texts/SharedTituloTelaComponent';
import {Colors} from '@/theme/Colors';
import {smallTextColor} from '@/theme/smallTextColor';
import {useTemaService} from '@/theme/useTemaService';
import {ListaNaFolha} from './ListaNaFolha';
import {Rotulado} from './Rotulado';

export function MaterialEstudoComponent() {
  const {getAcompanhamentoLivroFisico} = mainApi();
  // The API method goes to useLoad as it is, since it needs no arguments here.
  const carga = useLoad(getAcompanhamentoLivroFisico);
  // An empty list leads to the view with a refresh, so the title below appears only together with
  // at least one book.
  return (
    <ListaNaFolha carga={carga} isVazia={livros => !livros.length}>
      {livros => (
        <>
          <SharedTituloTelaComponent
            dsTitulo="Livros Enviados"
            dsSubtitulo="Confira aqui todos os livros enviados!"
          />
          {livros.map((livro, posicao) => (
            <CartaoDoLivro key={posicao} livro={livro} />
          ))}
        </>
      )}
    </ListaNaFolha>
  );
}

/**
 * Draws one book with its subject, module, date and message. Missing module parts are left blank
 * but the slash stays: 53 and 2025 give "53/2025", while a missing year gives "53/". The subject
 * code is turned into a string first, because toUpperCase doesn't exist on a number.
 */
function CartaoDoLivro({livro}: {livro: LivroEnviado}) {
  const {colors} = useTemaService();
  const {dsNomeLivro, cdDisciplina, nrSemestre, nrAno, dtEmissao, dsMensagem, flPolo} = livro;
  // One colour marks both the border and the message. Yellow also covers a missing flPolo. For the
  // message it goes through smallTextColor together with the theme's colours.
  const cor = flPolo ? Colors.green : Colors.yellowOrange;
  return (
    <SharedContainerListagemComponent borderColor={cor}>
      <Rotulado rotulo="livro:">{dsNomeLivro}</Rotulado>
      <Rotulado rotulo="Disciplina:">{String(cdDisciplina ?? '').toUpperCase()}</Rotulado>
      <View style={styles.linha}>
        <Rotulado rotulo="Módulo:">{`${nrSemestre ?? ''}/${nrAno ?? ''}`}</Rotulado>
        <Rotulado rotulo="Data:">{dateUtil().ddmmyy(dtEmissao)}</Rotulado>
      </View>
      <SharedSeparatorComponent />
      <SharedTextoSpanComponent style={{color: smallTextColor(cor, colors)}}>
        {dsMensagem}
      </SharedTextoSpanComponent>
    </SharedContainerListagemComponent>
  );
}

const styles = StyleSheet.create({
  linha: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: 10},
});
