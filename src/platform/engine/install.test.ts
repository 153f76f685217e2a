it('sorts into a new list also where the engine can’t', () => {
  const own = Object.getOwnPropertyDescriptor(Array.prototype, 'toSorted')!;
  Reflect.deleteProperty(Array.prototype, 'toSorted');
  try {
    jest.requireActual('./install');
    const list = [10, 9, 1];
    expect(list.toSorted()).toEqual([1, 10, 9]);
    expect(list.toSorted((one, other) => one - other)).toEqual([1, 9, 10]);
    expect(list).toEqual([10, 9, 1]);
    expect(Object.keys(Array.prototype)).toEqual([]);
  } finally {
    Object.defineProperty(Array.prototype, 'toSorted', own);
  }
});
