import { requiredBoolean, requiredString } from './rules';

type Rule = (value: never) => boolean;
type Values = Record<string, unknown>;

export interface SchemaFailure {
  path: readonly string[];
  type: string;
}

export interface Schema {
  /** Every failure, in the order of the fields. */
  validate: (values: Values) => SchemaFailure[];
}

/** Makes schemas out of a map from field to the name of a rule. */
export function structWithRequiredString({ types = {} }: { types?: Record<string, Rule> } = {}) {
  const rules: Record<string, Rule> = { requiredString, requiredBoolean, ...types };
  return (fields: Record<string, string>): Schema => ({
    validate: (values) =>
      Object.entries(fields)
        .filter(([field, type]) => {
          const rule = rules[type];
          if (!rule) throw new Error(`Unknown type "${type}" of field "${field}"`);
          return !rule(values[field] as never);
        })
        .map(([field, type]) => ({ path: [field], type })),
  });
}

/** A validator that gives each field's message; ids are formatted when a formatter is there. */
export function getFormErrorsForStruct(
  struct: Schema,
  messages: Record<string, string>,
  formatMessage?: (message: { id: string }) => string,
) {
  return (values: Values): Record<string, string> => {
    const errors: Record<string, string> = {};
    for (const { path, type } of struct.validate(values)) {
      const message = messages[type] ?? '';
      if (path[0]) errors[path[0]] = formatMessage ? formatMessage({ id: message }) : message;
    }
    return errors;
  };
}
