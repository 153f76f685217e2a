import { SelectionQueue } from './selection-queue';

it('lets the oldest choices give way to the newest', () => {
  const queue = new SelectionQueue(3, { garlic: 2, honey: 1, none: 0 });
  expect(queue.update('smoke', 2)).toEqual({ honey: 1, smoke: 2 });
  expect(queue.update('honey', 1)).toEqual({ smoke: 2, honey: 1 });
  expect(queue.update('garlic', 1)).toEqual({ smoke: 1, honey: 1, garlic: 1 });
  expect(queue.update('garlic', 3)).toEqual({ garlic: 3 });
});
