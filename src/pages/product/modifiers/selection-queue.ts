import type { ModifierQuantities } from '@/state/menu/unified/slot-selections';

/** Several choices up to a limit: the newest stay, the oldest give way. */
export class SelectionQueue {
  /** One id for each unit, the oldest first. */
  private queue: string[];

  constructor(
    private readonly maxQuantity: number,
    selections: ModifierQuantities,
  ) {
    this.queue = Object.entries(selections).flatMap(([id, quantity]) =>
      Array<string>(Math.max(quantity, 0)).fill(id),
    );
  }

  /** Sets how many units of one choice are taken, and gives all that is chosen now. */
  update(id: string, quantity: number): ModifierQuantities {
    const others = this.queue.filter((queued) => queued !== id);
    const wanted = [...others, ...Array<string>(quantity).fill(id)];
    this.queue = wanted.slice(-this.maxQuantity);
    const selections: ModifierQuantities = {};
    for (const queued of this.queue) selections[queued] = (selections[queued] ?? 0) + 1;
    return selections;
  }
}
