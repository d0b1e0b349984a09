// What the page of an in-person subject opens.
export {default as DadosProfessorComponent} from '../teacher/DadosProfessorComponent';
export {default as PlanoEnsinoComponent} from '../inPersonPlan/PlanoEnsinoComponent';
