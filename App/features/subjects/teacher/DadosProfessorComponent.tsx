/*
 * Shows the lead teacher and the course coordinator of the current subject. The subject's short
 * name from the context drives one load that makes two requests, and LoadedContent turns its state
 * into a placeholder, a failure text or the two groups of people. Both groups are drawn by the
 * same helper, with a heading and a line per person.
 */
import {StyleSheet, View} from 'react-native';

import type {UsuarioDisciplina} from '@/api/main/ambiente/disciplinasTypes';
import {useLoad} from '@/core/hooks/useLoad';
import {screenEvents} from '@/core/log/screenEvents';
import {SharedListagemPlaceHolderComponent} from '@/shared/lists/SharedListagemPlaceHolderComponent';
import {LoadedContent} from '@/shared/screens/LoadedContent';
import {SharedTextoBody1Component} from '@/shared/texts/SharedTextoBody1Component';
import {useDisciplina} from '../public/DisciplinaContext';
import {useDisciplinaService} from '../public/useDisciplinaService';

const {useLogOpening} = screenEvents('DadosProfessorComponent');

export default function DadosProfessorComponent() {
  const {cdShortname: shortname = ''} = useDisciplina();
  const {buscarProfessorTitular, buscarCoordenador} = useDisciplinaService();
  useLogOpening({shortname});
  const carga = useLoad(
    async () => {
      const titular = await buscarProfessorTitular(shortname);
      const coordenador = await buscarCoordenador(shortname);
      // Both answers are needed: if either fails, the whole load fails and the other's data isn't
      // shown. The coordinator is requested even when the teacher's request has failed, because
      // the check comes after both.
      if (!titular.ok || !coordenador.ok) return {ok: false};
      return {ok: true, data: {professores: titular.data, coordenadores: coordenador.data}};
    },
    {key: shortname},
  );
  return (
    <View style={styles.conteudo}>
      <LoadedContent
        load={carga}
        placeholder={<SharedListagemPlaceHolderComponent qtItens={5} />}
        defaultFailureText="Ocorreu um erro ao carregar os dados">
        {({professores, coordenadores}) => (
          <>
            <Pessoas titulo="Professor(a) titular" pessoas={professores} />
            <Pessoas titulo="Coordenador(a) do curso" pessoas={coordenadores} />
          </>
        )}
      </LoadedContent>
    </View>
  );
}

/**
 * The default turns an undefined list into no lines, leaving just the heading. A person with no
 * name or e-mail still gets a line, with empty text in that place.
 */
function Pessoas({titulo, pessoas = []}: {titulo: string; pessoas?: UsuarioDisciplina[]}) {
  return (
    <>
      <SharedTextoBody1Component accessibilityRole="header" style={styles.titulo}>
        {titulo}
      </SharedTextoBody1Component>
      {pessoas.map(({id, nmUsuario, dsEmail}) => (
        <SharedTextoBody1Component key={id} style={styles.pessoa}>
          {`${nmUsuario ?? ''} (${dsEmail ?? ''})`}
        </SharedTextoBody1Component>
      ))}
    </>
  );
}

const styles = StyleSheet.create({
  conteudo: {padding: 10},
  titulo: {paddingVertical: 10, fontWeight: 'bold'},
  pessoa: {paddingVertical: 10},
});
