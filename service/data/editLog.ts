import { newId } from './newId';

export interface LogEntry {
  id: string;
  targetName: 'Mod' | 'Tag';
  targetId: string;
  action: 'create' | 'update' | 'merge' | 'merge-cancel' | 'merge-restore';
  changedKeys: string[] | null;
  /** The changed fields by name. */
  before: Record<string, unknown> | null;
  after: Record<string, unknown> | null;
  operatorId: string | null;
  createdAt: Date;
}

/**
 * Who changed what in the catalogue, the latest last. Maintainers, contributions and the activity feed come
 * from it.
 */
export class EditLog {
  readonly entries: LogEntry[] = [];
  private readonly byId = new Map<string, LogEntry>();
  private readonly byTarget = new Map<string, LogEntry[]>();
  private readonly byOperator = new Map<string, LogEntry[]>();

  constructor(entries: LogEntry[] = []) {
    entries
      .toSorted((a, b) => a.createdAt.getTime() - b.createdAt.getTime())
      .forEach((entry) => this.keep(entry));
  }

  write(entry: Omit<LogEntry, 'id' | 'createdAt'>) {
    this.keep({ ...entry, id: newId(), createdAt: new Date() });
  }

  get(id: string): LogEntry | undefined {
    return this.byId.get(id);
  }

  of(targetName: LogEntry['targetName'], targetId: string): readonly LogEntry[] {
    return this.byTarget.get(`${targetName} ${targetId}`) ?? [];
  }

  by(operatorId: string): readonly LogEntry[] {
    return this.byOperator.get(operatorId) ?? [];
  }

  private keep(entry: LogEntry) {
    this.entries.push(entry);
    this.byId.set(entry.id, entry);
    append(this.byTarget, `${entry.targetName} ${entry.targetId}`, entry);
    if (entry.operatorId) append(this.byOperator, entry.operatorId, entry);
  }
}

function append(map: Map<string, LogEntry[]>, key: string, entry: LogEntry) {
  const known = map.get(key);
  if (known) known.push(entry);
  else map.set(key, [entry]);
}
