import {
  createElement,
  memo,
  use,
  type ElementType,
  type FunctionComponent,
  type ReactNode,
} from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';

import { BreakpointContext } from './breakpoint-context';
import { contentOf, LookBook, type Look } from './look';
import { isPropMap, mergeProps } from './merge';
import { keep } from './resolve-props';
import type { PropMap } from './theme-entry';
import type { Config, Equipped } from './types';

type AnyConfig = PropMap | ((props: PropMap) => PropMap);

/** Draws the host with the look that was found; `ordinary` holds all props that aren't styling. */
export type Draw = (look: Look, ordinary: PropMap) => ReactNode;

/**
 * A component of the kit. Its variants don't wrap it: each is the same component with more
 * defaults, which are merged once when it is declared, so that a variant renders as fast as its
 * origin.
 */
interface Recipe {
  themeName: string | undefined;
  isMemoised?: boolean;
  draw: Draw;
  displayName: string;
}

const isFunction = (config: AnyConfig): config is (props: PropMap) => PropMap =>
  typeof config === 'function';

/** Splits defaults into what decides the look and what the host gets as it is. */
function assemble<Props>(recipe: Recipe, configs: readonly AnyConfig[]): Equipped<Props> {
  // Strongest first. Records at the weak end are merged for good; from the first function on, the
  // result depends on the call.
  const lastFunction = configs.findLastIndex(isFunction);
  const dynamic = configs.slice(0, lastFunction + 1);
  const fixed = configs
    .slice(lastFunction + 1)
    .reduceRight<PropMap>((under, over) => mergeProps(under, over as PropMap), {});
  const { ordinary: fixedOrdinary, looks: fixedLooks } = splitFixed(fixed);
  const book = new LookBook(recipe.themeName, fixedLooks);

  function KitComponent(props: PropMap): ReactNode {
    'use no memo';
    let given = props;
    for (const config of dynamic) {
      given = mergeProps(isFunction(config) ? config(given) : config, given);
    }
    const ordinary: PropMap = {};
    const source = book.find(given, ordinary);
    const look = source.isResponsive ? source.at(use(BreakpointContext)) : source.at(0);
    for (const name in fixedOrdinary) addDefault(ordinary, name, fixedOrdinary[name]);
    for (const name in look.ordinary) addDefault(ordinary, name, look.ordinary[name]);
    return recipe.draw(look, ordinary);
  }
  KitComponent.displayName = recipe.displayName;
  const component = recipe.isMemoised ? memo(KitComponent) : KitComponent;
  return Object.assign(component as unknown as Equipped<Props>, {
    withConfig: (config: AnyConfig) => assemble(recipe, [config, ...configs]),
  }) as Equipped<Props>;
}

function addDefault(ordinary: PropMap, name: string, value: unknown) {
  const given = ordinary[name];
  if (given === undefined) ordinary[name] = value;
  else if (name === 'style') ordinary.style = [value, given];
  else if (isPropMap(given) && isPropMap(value)) ordinary[name] = mergeProps(value, given);
}

function splitFixed(fixed: PropMap) {
  const ordinary: PropMap = {};
  const looks: PropMap = {};
  new LookBook(undefined, {}).split(fixed, ordinary, looks);
  return { ordinary, looks };
}

/** Makes a library component that draws itself from its look. */
export function createKitComponent<Props>(
  displayName: string,
  draw: Draw,
  {
    defaults,
    ...recipe
  }: { themeName?: string; isMemoised?: boolean; defaults?: Partial<Props> } = {},
): Equipped<Props> {
  return assemble<Props>(
    { themeName: undefined, ...recipe, draw, displayName },
    defaults ? [defaults as PropMap] : [],
  );
}

/** The styles of a look and a call, in the order in which the later one wins. */
export function styleOf(look: Look, ordinary: PropMap): unknown {
  const { style } = ordinary;
  if (!style) return look.style;
  return look.style ? [look.style, style] : style;
}

const EMPTY_STYLE = {};

/** As `styleOf`, but one plain map, unless something in it is animated. */
function styleMapOf(look: Look, ordinary: PropMap): unknown {
  if (!ordinary.style) return look.style ?? EMPTY_STYLE;
  const style = styleOf(look, ordinary);
  const map = StyleSheet.flatten(style as ViewStyle) as PropMap;
  return contentOf(map) === false ? style : keep(map);
}

/**
 * Gives a component that understands only a `style` map the library's style props. Equal styling
 * reaches it as the same object, so that memoised children stay as they are.
 */
export function makeKitComponent<HostProps>(
  component: ElementType<HostProps>,
  themeName?: string,
): Equipped<HostProps & PropMap> {
  const name = typeof component === 'string' ? component : component.displayName;
  return createKitComponent<HostProps & PropMap>(
    name ?? 'KitComponent',
    (look, { dataSet, ...ordinary }) => {
      const hasData = isPropMap(dataSet) && Object.keys(dataSet).length > 0;
      return createElement(component as ElementType, {
        ...look.parts,
        ...ordinary,
        style: styleMapOf(look, ordinary),
        dataSet: hasData ? dataSet : undefined,
      });
    },
    { themeName },
  );
}

/**
 * Equips a component that already understands the library's style props. What it carries, such as
 * its parts, stays reachable on the result.
 */
export function addWithConfig<Component extends FunctionComponent<never>>(
  component: Component,
): Component & Equipped<Parameters<Component>[0]> {
  return equip(component as unknown as FunctionComponent<PropMap>, []) as unknown as Component &
    Equipped<Parameters<Component>[0]>;
}

function equip(component: FunctionComponent<PropMap>, configs: readonly AnyConfig[]) {
  const lastFunction = configs.findLastIndex(isFunction);
  const dynamic = configs.slice(0, lastFunction + 1);
  const fixed = configs
    .slice(lastFunction + 1)
    .reduceRight<PropMap>((under, over) => mergeProps(under, over as PropMap), {});

  function Variant(props: PropMap): ReactNode {
    let given = props;
    for (const config of dynamic) {
      given = mergeProps(isFunction(config) ? config(given) : config, given);
    }
    return createElement(component, configs.length === 0 ? given : mergeProps(fixed, given));
  }
  // Its parts and other static members, but not what every function has.
  const members = configs.length === 0 ? Object.getOwnPropertyDescriptors(component) : {};
  for (const own of ['length', 'name', 'prototype', 'arguments', 'caller', 'withConfig']) {
    delete (members as Record<string, unknown>)[own];
  }
  Object.defineProperties(Variant, members);
  Variant.displayName = component.displayName ?? component.name;
  return Object.assign(Variant, {
    withConfig: (config: AnyConfig): unknown => equip(component, [config, ...configs]),
  });
}

/** `component.withConfig(config)` as a free function. */
export function withConfig<Props, Extra extends object = object>(
  component: Equipped<Props>,
  config: Config<Props, Extra>,
): Equipped<Props & Extra> {
  return component.withConfig<Extra>(config);
}

/** Turns a component that takes a `style` map into a library component with `withConfig`. */
export const makeRuvComponent = makeKitComponent;
