import type {SecaoVyra} from './BlocoConteudoVyra';
import {getLinkVyra} from './getLinkVyra';
import {atividades} from './partesComuns';

/** STAND-INS: the university's own lessons and videos have to replace these texts and video numbers. */
export const preparacaoParaOportunidades: readonly SecaoVyra[] = [
  {
    dsTitulo: '1. Apresentação',
    cdLink: getLinkVyra(53010, 'PO53_APRESENTACAO'),
    data: [
      {
        dsTitulo: 'Como estudar esta disciplina',
        dsTexto:
          'Cada etapa traz um texto curto, um vídeo e uma ideia para pôr em prática no mesmo dia. Escolha uma pessoa com quem você convive e experimente com ela o que aprender. Relações melhoram com treino, não com teoria.',
        cdLink: getLinkVyra(53011, 'PO53_COMO_ESTUDAR'),
      },
    ],
  },
  {
    dsTitulo: '2. Relações humanas no trabalho - Atividade Avaliativa',
    flDestacar: true,
    data: [
      {
        dsTexto:
          'Passamos boa parte do dia com pessoas que não escolhemos. Respeito, pontualidade e interesse sincero pelo outro tornam essa convivência leve. Cumprimente pelo nome, cumpra o que promete e trate os conflitos em particular.',
        cdLink: getLinkVyra(53021, 'PO53_RELACOES_HUMANAS'),
      },
      {
        dsTitulo: 'Cartaz da Atitude',
        dsTexto:
          'Crie um cartaz sobre uma atitude que melhora o ambiente de trabalho. Mostre a atitude em uma imagem e resuma-a em uma frase.\n\nPara enviar:\n• abra a atividade abaixo;\n• anexe a imagem do cartaz como resposta;\n• toque em responder e, depois, em finalizar.',
        ...atividades('VORTENAPRAXA'),
      },
    ],
  },
  {
    dsTitulo: '3. Comunicação e feedback',
    data: [
      {
        dsTexto:
          'Comunicar é verificar se o outro entendeu, e não apenas falar. Um bom feedback descreve o fato, o efeito que ele causou e o que se espera da próxima vez. Elogie em público, corrija em particular e agradeça quando a correção for para você.',
        cdLink: getLinkVyra(53031, 'PO53_COMUNICACAO_FEEDBACK'),
      },
    ],
  },
  {
    dsTitulo: '4. Trabalho em equipe',
    data: [
      {
        dsTexto:
          'Uma equipe é mais do que um grupo: ela tem um objetivo comum e papéis claros. Antes de começar um trabalho, combinem quem faz o quê, até quando e como avisar se houver atraso. Diferenças de opinião, quando há confiança, melhoram o resultado.',
        cdLink: getLinkVyra(53041, 'PO53_TRABALHO_EM_EQUIPE'),
      },
    ],
  },
  {
    dsTitulo: '5. Marketing pessoal e networking',
    data: [
      {
        dsTexto:
          'Marketing pessoal é fazer com que as pessoas certas conheçam o que você faz bem. Networking é cultivar relações antes de precisar delas. Atualize o seu perfil profissional, retome o contato com duas pessoas da área e ofereça ajuda antes de pedir.',
        cdLink: getLinkVyra(53051, 'PO53_MARKETING_PESSOAL'),
      },
    ],
  },
  {
    dsTitulo: '6. Inteligência emocional e resiliência',
    data: [
      {
        dsTexto:
          'Inteligência emocional é perceber o que você sente antes de reagir. Quando a raiva ou o medo chegarem, dê nome à emoção, respire fundo e só então responda. Essa pequena pausa evita a maior parte dos arrependimentos.',
        cdLink: getLinkVyra(53061, 'PO53_INTELIGENCIA_EMOCIONAL'),
      },
      {
        dsTitulo: 'Levantar depois da queda',
        dsTexto:
          'Resiliência é a capacidade de se recompor depois de uma dificuldade e sair dela com algum aprendizado. Ela cresce com sono, apoio e pequenas vitórias. Lembre um momento difícil que você superou e anote o que o ajudou.',
        cdLink: getLinkVyra(53062, 'PO53_RESILIENCIA'),
      },
    ],
  },
  {
    dsTitulo: '7. Considerações finais',
    data: [
      {
        dsTexto:
          'Oportunidades chegam por meio de pessoas, e é com elas que você trabalhou aqui. Escolha uma das atitudes praticadas e mantenha-a por trinta dias. No fim desse prazo, pergunte a alguém próximo o que mudou.',
        cdLink: getLinkVyra(53071, 'PO53_CONSIDERACOES_FINAIS'),
      },
    ],
  },
  {dsTitulo: '8. Avaliação', data: [atividades('KRM8')]},
];
