/*
 * Draws the ticket as four accordions: request, service, comments and attachments. The values and
 * actions come from the state hook of the details screen, spread in as props, and nothing is
 * loaded or kept here. Single values go through Campo, which shows its own dash for a missing one,
 * while a section with no records shows a line of text. An attachment's button hands the whole
 * record to the download.
 */
import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {IconButton} from 'react-native-paper';

import {SharedAccordionComponent} from '@/shared/accordions/SharedAccordionComponent';
import {SharedButtonComponent} from '@/shared/buttons/SharedButtonComponent';
import {SharedIconComponent} from '@/shared/buttons/SharedIconComponent';
import {SharedTextoSpanComponent} from '@/shared/texts/SharedTextoSpanComponent';
import {Colors} from '@/theme/Colors';
import {Campo} from './Campo';
import {nomeDoArquivo} from './nomeDoArquivo';
import type {DetalhesSaeState} from './useDetalhesSaeScreenState';

/**
 * The protocol number comes from the navigation parameters, so it shows even when the ticket fails
 * to load. In that case an empty comments section reads '-' instead of claiming that nobody
 * commented. The request's description and the attachment's are marked flDoAluno as the student's
 * own words. The rating button needs both a service record and flPodeAvaliar. Rows are keyed by
 * position, which ties a row to its place in the list and not to its record.
 */
export function SecoesDoAtendimento({
  idSolicitacao,
  solicitacao,
  atendimento,
  comentarios,
  arquivos,
  flPodeAvaliar,
  onAvaliarClick,
  baixarArquivo,
}: DetalhesSaeState) {
  // Shows a dash if the ticket couldn't be loaded, because the section may not be empty then.
  const nada = (texto: string) => (
    <SharedTextoSpanComponent>{solicitacao ? texto : '-'}</SharedTextoSpanComponent>
  );
  return (
    <View style={styles.secoes}>
      <Secao titulo="Solicitação">
        <Campo rotulo="Número do Protocolo" valor={idSolicitacao} />
        <Campo rotulo="Área" valor={solicitacao?.descricaoArea} />
        <Campo rotulo="Assunto" valor={solicitacao?.descricaoAssunto} />
        <Campo rotulo="Legenda" valor={solicitacao?.legenda} />
        <Campo rotulo="Descrição da Solicitação" valor={solicitacao?.descricaoSolicitacao} flDoAluno />
      </Secao>
      <Secao titulo="Atendimento">
        {atendimento ? (
          <>
            <Campo rotulo="Previsão" valor={atendimento.dataPrazo} />
            <Campo rotulo="Status" valor={atendimento.descricaoStatus} />
            <Campo rotulo="Data" valor={atendimento.dataStatus} />
            <Campo rotulo="Descrição do Atendimento" valor={atendimento.obs} />
            {flPodeAvaliar && (
              <SharedButtonComponent onPress={onAvaliarClick}>Avalie o atendimento</SharedButtonComponent>
            )}
          </>
        ) : (
          nada('Em breve seu atendimento será exibido aqui.')
        )}
      </Secao>
      <Secao titulo="Comentários">
        {comentarios.map(({dataComentario, comentario}, posicao) => (
          <View key={posicao} style={styles.linha}>
            <Campo rotulo="Data" valor={dataComentario} />
            <Campo rotulo="Comentário" valor={comentario} />
          </View>
        ))}
        {!comentarios.length && nada('Nenhum comentário foi feito até o momento.')}
      </Secao>
      <Secao titulo="Anexos">
        {arquivos.map((arquivo, posicao) => (
          <View key={posicao} style={styles.linha}>
            <Campo rotulo="Descrição do Anexo" valor={arquivo.descricao} flDoAluno />
            <View style={styles.arquivo}>
              <View style={styles.nome}>
                <Campo rotulo="Arquivo" valor={arquivo.caminho} />
              </View>
              <IconButton
                icon={({size}) => <SharedIconComponent name="get-app" size={size} />}
                size={24}
                accessibilityLabel={`Baixar ${nomeDoArquivo(arquivo.caminho)}`}
                onPress={() => void baixarArquivo(arquivo)}
              />
            </View>
            <Campo rotulo="Adicionado pelo" valor={arquivo.tipoUsuario} />
          </View>
        ))}
        {!arquivos.length && nada('Nenhum anexo foi adicionado.')}
      </Secao>
    </View>
  );
}

/**
 * Gives the sections the same accordion and inner spacing; the gap also separates children that
 * arrive inside a fragment.
 */
const Secao = ({titulo, children}: {titulo: string; children: ReactNode}) => (
  <SharedAccordionComponent dsTitulo={titulo}>
    <View style={styles.secao}>{children}</View>
  </SharedAccordionComponent>
);

/**
 * nome takes the width left beside the download button, which keeps the button inside the row when
 * the path is long.
 */
const styles = StyleSheet.create({
  secoes: {marginBottom: 8},
  secao: {gap: 12, padding: 16},
  linha: {gap: 8, paddingBottom: 12, borderBottomWidth: 1, borderColor: Colors.silverChalice2},
  arquivo: {flexDirection: 'row', alignItems: 'center'},
  nome: {flex: 1},
});
