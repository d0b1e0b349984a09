import {faultsOf} from './faults.ts';
import {lateNewsOf} from './lateNews.ts';
import type {Aluno, Pessoa} from './pessoa.ts';
import type {SharedState, State} from './state.ts';
import {tokensOf} from './tokens.ts';

export interface Received {
  /** By the server's clock, which tests can change. */
  at: number;
  verb: string;
  /** With the back end's name and the query. */
  path: string;
  /** The method of the app's client, or "VERB /path". */
  endpoint?: string;
  headers: Record<string, string>;
  body: string;
  /** Missing while there is no answer. */
  status?: number;
}

export class World {
  readonly pessoas: Pessoa[];
  readonly received: Received[] = [];
  readonly faults = faultsOf();
  readonly tokens = tokensOf(() => this.now());
  readonly news: ReturnType<typeof lateNewsOf>;
  private readonly states = new Map<string, unknown>();
  private clock = 0;
  private lastId = 1000;

  constructor(pessoas: Pessoa[], newsDelay: number) {
    this.pessoas = pessoas;
    this.news = lateNewsOf(newsDelay);
  }

  now(): number {
    return Date.now() + this.clock;
  }

  setClock(now: number | null) {
    this.clock = now === null ? 0 : now - Date.now();
  }

  /** Goes on rising after a reset, because a running app may still know records from before it. */
  nextId(): number {
    return ++this.lastId;
  }

  aluno(cdUsuario: string): Aluno | undefined {
    for (const pessoa of this.pessoas) {
      const conta = pessoa.contas.find(one => one.cdUsuario === cdUsuario);
      if (conta) return {pessoa, conta, curso: conta.cursos[0], world: this};
    }
    return undefined;
  }

  /** `login` is an R.A. (student number) or a CPF, which gives the person's first account. */
  alunoByLogin(login: string): Aluno | undefined {
    const pessoa = this.pessoas.find(({cpf}) => cpf === login.replace(/[.-]/g, ''));
    return this.aluno(pessoa?.contas[0].cdUsuario ?? login);
  }

  of<T>(state: State<T>, aluno: Aluno): T {
    return this.keep(`${aluno.conta.cdUsuario} ${state.name}`, () => startValue(state, aluno));
  }

  set<T>({name}: State<T>, {conta}: Aluno, value: T) {
    this.states.set(`${conta.cdUsuario} ${name}`, value);
  }

  shared<T>({name, makeShared}: SharedState<T>): T {
    return this.keep(name, () => makeShared(this));
  }

  setShared<T>({name}: SharedState<T>, value: T) {
    this.states.set(name, value);
  }

  reset() {
    this.states.clear();
    this.setClock(null);
    this.received.length = 0;
    this.faults.clear();
    this.tokens.clear();
    this.news.forget();
  }

  private keep<T>(key: string, make: () => T): T {
    if (!this.states.has(key)) this.states.set(key, make());
    return this.states.get(key) as T;
  }
}

function startValue<T>({name, make}: State<T>, aluno: Aluno): T {
  const value = aluno.conta.dados?.[name];
  if (value === undefined) return make(aluno);
  return (typeof value === 'function' ? value(aluno) : structuredClone(value)) as T;
}
