import assert from 'node:assert/strict';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { test } from 'node:test';
import { type NodePath, parseSync, types as t, traverse } from '@babel/core';
import { findFiles, ROOT } from './lib/paths.ts';

/** `Logger.error` for a member, `.then` for that of a call, and nothing for what has no name. */
const nameOf = (node: t.Node | null | undefined): string => {
  if (t.isMemberExpression(node)) return `${nameOf(node.object)}.${nameOf(node.property)}`;
  return t.isIdentifier(node) || t.isJSXIdentifier(node) ? node.name : '';
};

function parse(source: string): t.Node {
  const parserOpts = { plugins: ['typescript' as const, 'jsx' as const] };
  const file = parseSync(source, { configFile: false, babelrc: false, parserOpts });
  assert.ok(file);
  return file;
}

const MOVE = /^(NavigationService|navigation|navigationRef)\.(navigate|replace|push|pop|goBack|reset)/;

/** The lines that change the screen after a wait, whatever is in front by then. */
function findLateMoves(source: string): number[] {
  const lines: number[] = [];
  if (!/await|\.then\(/.test(source) || !/(NavigationService|navigation|navigationRef)\./.test(source)) return lines;
  traverse(parse(source), {
    CallExpression(call) {
      const action = call.getFunctionParent();
      if (!action || !MOVE.test(nameOf(call.node.callee))) return;
      const caller = action.parentPath;
      let isLate = caller.isCallExpression() && /\.(then|finally)$/.test(nameOf(caller.node.callee));
      action.traverse({
        AwaitExpression(wait) {
          isLate ||= wait.getFunctionParent() === action && Number(wait.node.start) < Number(call.node.start);
        },
      });
      if (isLate) lines.push(call.node.loc?.start.line ?? 0);
    },
  });
  return lines;
}

/** Whether nothing happens but an entry in the log. */
function isSilent(node: t.Node | null | undefined): boolean {
  if (t.isBlockStatement(node)) return node.body.every(isSilent);
  if (t.isExpressionStatement(node)) return isSilent(node.expression);
  if (t.isReturnStatement(node)) return isSilent(node.argument);
  if (t.isFunction(node)) return isSilent(node.body);
  if (t.isCallExpression(node)) return isSilent(node.callee);
  return (
    !node ||
    t.isLiteral(node) ||
    t.isVariableDeclaration(node) ||
    /^(undefined|Logger\..+|log.*|warn)$/.test(nameOf(node))
  );
}

const HANDLER = /^(use)?[oO]n[A-Z]|^handle[A-Z]/;

function nameOfFunction({ node, parentPath: holder }: NodePath<t.Function>): string {
  if ('id' in node && node.id) return nameOf(node.id);
  if ('key' in node) return nameOf(node.key);
  if (holder?.isVariableDeclarator()) return nameOf(holder.node.id);
  if (holder?.isObjectProperty()) return nameOf(holder.node.key);
  return holder?.parentPath?.isJSXAttribute() ? nameOf(holder.parentPath.node.name) : '';
}

/** The lines where something that the customer has pressed fails without a word. */
function findSilentHandlers(source: string): number[] {
  const lines: number[] = [];
  if (!/catch/.test(source)) return lines;
  const file = parse(source);
  const handlers = new Set<string>();
  const noteHandlers = (name: t.Node, value: NodePath) => {
    if (!HANDLER.test(nameOf(name))) return;
    if (value.isIdentifier()) handlers.add(value.node.name);
    value.traverse({ Identifier: ({ node }) => void handlers.add(node.name) });
  };
  traverse(file, {
    JSXAttribute: (attribute) => noteHandlers(attribute.node.name, attribute),
    ObjectProperty: (property) => noteHandlers(property.node.key, property.get('value') as NodePath),
  });

  function note(path: NodePath) {
    for (let action = path.getFunctionParent(); action; action = action.getFunctionParent()) {
      const name = nameOfFunction(action);
      if (HANDLER.test(name) || handlers.has(name)) return void lines.push(path.node.loc?.start.line ?? 0);
    }
  }
  traverse(file, {
    CatchClause: (clause) => (isSilent(clause.node.body) ? note(clause) : undefined),
    CallExpression(call) {
      const { callee, arguments: given } = call.node;
      if (!t.isMemberExpression(callee)) return;
      const name = nameOf(callee.property);
      const recovery = name === 'catch' ? given[0] : name === 'then' ? given[1] : undefined;
      if (!recovery || !isSilent(recovery)) return;
      // A retry that fails again leaves its error standing.
      if (t.isCallExpression(callee.object) && /refetch$/.test(nameOf(callee.object.callee))) return;
      // What it gives may be looked at, and what nobody waits for is not what was pressed.
      const isStep = call.parentPath.isAwaitExpression() && call.parentPath.parentPath.isExpressionStatement();
      if (isStep || call.parentPath.isReturnStatement() || call.parentPath.isArrowFunctionExpression()) note(call);
    },
  });
  return lines;
}

/** A page that says "none" has asked whether it knows. */
function findUncheckedNone(source: string): number[] {
  const none = /<NoItemsView\s[^>]*imageType=("|\{ImageType\.)(emptyState|noResult)\b/.exec(source);
  return none && !/error|failed/i.test(source) ? [source.slice(0, none.index).split('\n').length] : [];
}

const files = findFiles('src/**/*.{ts,tsx}').filter((file) => !/\.(test|generated|d)\.|app\/playground/.test(file));

for (const { rule, find, example, exceptions } of [
  {
    rule: 'after a wait, only what goes through runInFront changes the screen',
    find: findLateMoves,
    example: 'async function leave() { await send(); NavigationService.goBack(); }',
    exceptions: {
      'src/app/links/whenHomeIsMounted.ts': 'opens again what it has closed itself',
      'src/auth/forgotPasscode/actions.ts': 'asks whether its page is in front',
      'src/domain/cards/navigateToAuthFallback.ts': 'gives up when the customer has gone on',
      'src/domain/credit/navigation/openCredit.ts': 'gives up when the customer has gone on',
      'src/screens/investments/funds/common/gates/useFundTradeActions.ts': 'gives up when the customer has gone on',
      'src/screens/payments/transfer/flow/PaymentFlowScreen.tsx': 'waits for its own screen to close',
    },
  },
  {
    rule: 'what the customer has pressed does not fail without a word',
    find: findSilentHandlers,
    example: 'const page = <Button onPress={() => save().catch(() => undefined)} />;',
    exceptions: {
      'src/auth/identity/forgeRock/forgotPasscode.ts': 'the selfie has passed by then',
      'src/domain/activities/detail/useActivityShare.ts': 'the customer sees that no share sheet opens',
      'src/screens/contactService/chat/v2/actions/ending.ts': 'answers an event, and nothing was pressed',
      'src/screens/discover/posts/detail/useOnPressShare.ts': 'the customer sees that no share sheet opens',
      'src/screens/investments/account/consent/useRevokeConsent.tsx': 'the consent is withdrawn by then',
      'src/screens/rewards/referral/page/useOnPressInviteNow.ts': 'the customer sees that no share sheet opens',
    },
  },
  {
    rule: 'a list that could not be read is not called empty',
    find: findUncheckedNone,
    example: '<NoItemsView imageType="emptyState" title={t("goals.none")} />',
    exceptions: {
      'src/auth/history/AuthenticationEventsEmptyView.tsx': 'its list checks',
      'src/domain/payments/payees/PayeeGone.tsx': 'its screens check',
      'src/screens/contactService/help/FaqViewV2.tsx': 'its words fit both',
      'src/screens/insurance/policies/PolicySectionsPage.tsx': 'its page checks',
      'src/screens/investments/baskets/common/BasketGone.tsx': 'its screens check',
      'src/screens/payments/pullFunds/steps/ChooseBank.tsx': 'its flow checks',
    },
  },
] satisfies { rule: string; find: typeof findLateMoves; example: string; exceptions: Record<string, string> }[]) {
  test(rule, () => {
    assert.equal(find(example).length, 1);
    const found = files.flatMap((file) => find(readFileSync(join(ROOT, file), 'utf8')).map((line) => ({ file, line })));
    assert.deepEqual(
      found.filter(({ file }) => !(file in exceptions)).map(({ file, line }) => `${file}:${line}`),
      [],
    );
    // An exception that is needed no more goes.
    assert.deepEqual(
      Object.keys(exceptions).filter((file) => !found.some((each) => each.file === file)),
      [],
    );
  });
}
