// A component follows a store only inside `observer`. Outside, all looks right until the store changes.

const AT_ONCE = /^(map|flatMap|filter|find|findIndex|some|every|forEach|reduce|sort|toSorted|useMemo)$/;

const isFunction = ({ type }) => /^(Arrow)?Function(Expression|Declaration)$/.test(type);
const isAttribute = (names, { type, name }) => type === 'JSXAttribute' && names.test(name.name);
/**
 * True for an argument of a call, not for the function called. For a member call the last name
 * counts, so ids.map(fn) is tested as map.
 */
const isGivenTo = (names, node) =>
  node.parent.type === 'CallExpression' &&
  node.parent.callee !== node &&
  names.test(node.parent.callee.name ?? node.parent.callee.property?.name);

/** Read for a press, or as what a hook starts with. */
const isReadOnce = (node) =>
  isAttribute(/^on[A-Z]/, node) || (isGivenTo(/^use[A-Z]/, node) && node.parent.arguments[0] === node);

module.exports = {
  meta: {
    type: 'problem',
    schema: [],
    messages: {
      component:
        'Outside observer this stays as it was first drawn. Write observer(function {{name}}(…) { … }); ' +
        'what a press calls may read the store inside its own () => ….',
      callback: 'A list draws this by itself, outside of any observer: read the store before, in the component.',
    },
  },

  create(context) {
    const { sourceCode } = context;
    // Reads are only collected on the way and judged at Program:exit, as a type further down may
    // still add to handedOn.
    const reads = [];
    /** The properties by which this file's components are handed a store. */
    const handedOn = new Set();

    // Goes outward to the nearest scope that declares the name, so a local variable that shadows
    // an import isn't taken for the store.
    function variableOf(identifier) {
      let scope = sourceCode.getScope(identifier);
      while (scope && !scope.set.has(identifier.name)) scope = scope.upper;
      return scope?.set.get(identifier.name);
    }

    // A parameter counts by name alone, once some property of that name has a store type; anything
    // else must be imported from '@/stores'.
    function isStore(identifier) {
      const [definition] = variableOf(identifier)?.defs ?? [];
      if (definition?.type === 'Parameter') return handedOn.has(identifier.name);
      return definition?.parent?.source?.value === '@/stores';
    }

    /** What is wrong with a read, or with a call of a function that reads. */
    function faultOf(node, callers = []) {
      // Climbs to the nearest function. A handler or a hook's first argument on the way clears the
      // read, so useState(UserStore.name) passes but a dependency list doesn't.
      let reader = node;
      while (reader.parent && !isFunction(reader)) {
        if (isReadOnce(reader)) return null;
        reader = reader.parent;
      }
      // A read outside any function is no fault, and callers ends the search when functions call
      // each other in a ring.
      if (!isFunction(reader) || callers.includes(reader)) return null;

      let whole = reader;
      while (isGivenTo(/^(memo|forwardRef)$/, whole)) whole = whole.parent;
      const name = reader.id ?? (whole.parent.type === 'VariableDeclarator' ? whole.parent.id : null);
      // Other mentions matter because a plain function may be wrapped later, as in export default
      // observer(Later).
      const mentions = name ? (variableOf(name)?.references ?? []).map(({ identifier }) => identifier) : [];
      const uses = [whole, ...mentions.filter((mention) => mention !== name)];
      if (uses.some((use) => isGivenTo(/^observer$/, use))) return null;
      if (/^[A-Z]/.test(name?.name)) return { messageId: 'component', data: { name: name.name } };
      if (uses.some(({ parent }) => isAttribute(/^render[A-Z]/, parent.parent ?? parent))) {
        return { messageId: 'callback' };
      }
      // Any other function is at fault only if it runs during drawing, called directly or given to
      // the likes of map. The search goes on from that call, so a helper's read is reported
      // against the component calling it.
      const calls = uses.filter((use) => use.parent.callee === use || isGivenTo(AT_ONCE, use));
      return calls.map(({ parent }) => faultOf(parent, [...callers, reader])).find(Boolean);
    }

    return {
      'TSPropertySignature > TSTypeAnnotation > TSTypeReference > Identifier'(type) {
        if (isStore(type)) handedOn.add(type.parent.parent.parent.key.name);
      },
      'MemberExpression > Identifier.object, VariableDeclarator[id.type="ObjectPattern"] > Identifier.init'(store) {
        reads.push(store);
      },
      'Program:exit'() {
        for (const store of reads.filter(isStore)) {
          const fault = faultOf(store);
          if (fault) context.report({ node: store, ...fault });
        }
      },
    };
  },
};
