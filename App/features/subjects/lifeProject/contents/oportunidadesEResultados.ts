import type {SecaoVyra} from './BlocoConteudoVyra';
import {getLinkVyra} from './getLinkVyra';
import {atividades} from './partesComuns';

/** STAND-INS: the university's own lessons and videos have to replace these texts and video numbers. */
export const oportunidadesEResultados: readonly SecaoVyra[] = [
  {dsTitulo: '1. Apresentação', cdLink: getLinkVyra(54010, 'OR54_APRESENTACAO')},
  {
    dsTitulo: '2º Conquistando oportunidades e o processo de recrutamento e seleção - Atividade Avaliativa',
    flDestacar: true,
    data: [
      {
        dsTexto:
          'Recrutar é atrair candidatos; selecionar é escolher entre eles. Quase todo processo passa por triagem de currículos, testes, dinâmica e entrevista. Saber o que cada etapa avalia permite que você se prepare para ela e chegue mais tranquilo.',
        cdLink: getLinkVyra(54021, 'OR54_RECRUTAMENTO_SELECAO'),
      },
      {
        dsTitulo: 'Cartaz da vaga dos sonhos',
        dsTexto:
          'Crie um cartaz com o anúncio da vaga dos seus sonhos: o cargo, as tarefas, os requisitos e o que a empresa oferece. Marque os requisitos que você já atende.\n\nPara enviar:\n• abra a atividade abaixo;\n• anexe a imagem do cartaz como resposta;\n• toque em responder e, depois, em finalizar.',
        ...atividades('VORTENAPRAXA'),
      },
    ],
  },
  {
    dsTitulo: '3. Elaboração do currículo e preparação para processos seletivos',
    data: [
      {
        dsTexto:
          'Um bom currículo cabe em uma ou duas páginas e responde logo à pergunta: por que chamar esta pessoa? Comece pelo objetivo, destaque resultados em vez de tarefas e adapte o texto a cada vaga. Peça a alguém que o leia em trinta segundos e conte o que guardou.',
        cdLink: getLinkVyra(54031, 'OR54_CURRICULO'),
      },
    ],
  },
  {
    dsTitulo: '4. Como se comportar no processo de seleção e o que fazer após a entrevista',
    data: [
      {
        dsTexto:
          'Pesquise a empresa, chegue dez minutos antes e leve exemplos reais do que já fez. Responda com calma e faça ao menos uma pergunta. Depois da entrevista, agradeça por mensagem e anote o que faria diferente: a próxima conversa começa aí.',
        cdLink: getLinkVyra(54041, 'OR54_ENTREVISTA'),
      },
    ],
  },
  {
    dsTitulo: '5. Gerenciando os resultados – Construindo o sucesso no dia a dia',
    data: [
      {
        dsTexto:
          'Resultados grandes são feitos de hábitos pequenos. Escolha um indicador simples para o seu objetivo, como páginas lidas ou clientes atendidos, e registre-o todos os dias. O que é medido pode ser melhorado, e o progresso visível dá ânimo para continuar.',
        cdLink: getLinkVyra(54051, 'OR54_RESULTADOS'),
      },
    ],
  },
  {
    dsTitulo: '6. Gestão do tempo',
    data: [
      {
        dsTexto:
          'Nem tudo o que é urgente é importante. No início do dia, escolha as três tarefas que fariam diferença e comece por elas. Agrupe mensagens e recados em horários fixos e deixe um espaço livre para o que não estava previsto.',
        cdLink: getLinkVyra(54061, 'OR54_GESTAO_DO_TEMPO'),
      },
    ],
  },
  {
    dsTitulo: '7. Finanças pessoais',
    data: [
      {
        dsTexto:
          'Anote durante um mês tudo o que entra e tudo o que sai. Com esses números, decida quanto vai para as contas, para os sonhos e para uma reserva de emergência. Guardar pouco todo mês vale mais do que esperar sobrar muito.',
        cdLink: getLinkVyra(54071, 'OR54_FINANCAS_PESSOAIS'),
      },
    ],
  },
  {
    dsTitulo: '8. Estresse e qualidade de vida',
    data: [
      {
        dsTexto:
          'Um pouco de tensão ajuda a agir; tensão sem descanso adoece. Sono regular, movimento e tempo com as pessoas queridas são parte do trabalho bem feito, e não uma recompensa. Se o cansaço não passar, procure um profissional de saúde.',
        cdLink: getLinkVyra(54081, 'OR54_QUALIDADE_DE_VIDA'),
      },
    ],
  },
  {
    dsTitulo: '9. Considerações finais',
    data: [
      {
        dsTexto:
          'Você percorreu o caminho da vaga ao resultado. Guarde o currículo pronto, a lista de perguntas para a entrevista e o seu indicador diário. Eles continuam úteis a cada nova etapa da carreira.',
        cdLink: getLinkVyra(54091, 'OR54_CONSIDERACOES_FINAIS'),
      },
    ],
  },
  {dsTitulo: '10. Avaliação', flDestacar: true, data: [atividades('KRM10')]},
];
