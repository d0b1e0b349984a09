/*
 * Lists the tutorial videos for each group of courses, each as a title and an embed link. Videos
 * common to the bachelor's and teaching courses are defined once and placed in both lists, while
 * the lists themselves set the order on screen.
 */
import {EnvironmentConfig} from '@/core/settings/EnvironmentConfig';

/**
 * Turns off the title, the author's name and the portrait that Vimeo's player would otherwise lay
 * over the video.
 */
const OPCOES = 'title=0&byline=0&portrait=0&responsive=1';

/** STAND-INS: the real video's number and hash have to replace `numero`, from which both are made up. */
const video = (titulo: string, numero: number) => {
  // Pads the same number to nine and then to ten digits: 4 gives "000000004" and "0000000004". A
  // number that is already longer is left as it is.
  const [id, hash] = [9, 10].map(digitos => String(numero).padStart(digitos, '0'));
  return {titulo, link: `${EnvironmentConfig.urlEmbedVimeo}${id}/${hash}?${OPCOES}`};
};

/**
 * This and the next seven are used by both lists below, so a change to one shows in both.
 */
const acessarPortal = video('Como acessar o portal de estágios', 1);
const convenioFormalizado = video('Como saber se tem convênio formalizado', 2);
const propostasEnviadas = video('Como encontrar propostas já enviadas', 4);
const propostaRecusada = video('O que fazer quando a proposta foi recusada', 5);
const declaracaoDeCumprimento = video('Como solicitar a declaração de cumprimento de estágio', 6);
const enviarFicha = video('Como enviar a ficha de frequência', 7);
const fichaRecusada = video('O que fazer quando a ficha de frequência for recusada', 8);
const rescisao = video('Solicitação de rescisão', 9);

export const videosDeBacharelado = [
  acessarPortal,
  convenioFormalizado,
  video('Como preencher a proposta - Geral', 3),
  propostasEnviadas,
  propostaRecusada,
  declaracaoDeCumprimento,
  enviarFicha,
  fichaRecusada,
  rescisao,
];

/**
 * Besides the shared videos it has four of its own: 10 to 13. Titles must not repeat within a
 * list, because the screen uses them as keys.
 */
export const videosDeLicenciatura = [
  acessarPortal,
  convenioFormalizado,
  // The other courses have a different video with this title.
  video('Como preencher a proposta - Geral', 10),
  video('Como realizar a solicitação de autorização (Caso precise)', 11),
  propostasEnviadas,
  propostaRecusada,
  video('Solicitar a redução de carga horária', 12),
  declaracaoDeCumprimento,
  enviarFicha,
  fichaRecusada,
  video('Como enviar o termo de consentimento', 13),
  rescisao,
];

/**
 * Shares no video with the other two lists, even where the subject is similar, as with the refused
 * request.
 */
export const videosDoNaoObrigatorio = [
  video('Explicação', 14),
  video('Como acessar a plataforma', 15),
  video('Consultar se há convênio formalizado', 16),
  video('O que fazer quando a solicitação for recusada', 17),
  video('Novo Estágio - Docs próprios', 18),
  video('Novo estágio - Docs Drovenalia', 19),
  video('Onde encontrar o contrato assinado', 20),
  video('Como enviar a renovação', 21),
  video('Relatório', 22),
  video('Alteração', 23),
  video('Rescisão', 24),
];
