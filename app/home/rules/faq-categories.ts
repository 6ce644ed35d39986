/*
 * Turns the flat lists of FAQ categories and questions into a tree of two levels for display.
 * Categories refer to their children by id, so they are indexed first, then read from the root
 * downwards, and questions are attached to each node on the way. Without a root category the
 * result is an empty list.
 */
import type { FaqCategory, FaqContent } from '../api/faq-api.service';

interface CategoryNode {
  id: string;
  name: string;
  questions: FaqContent[];
}

export interface TopCategoryNode extends CategoryNode {
  /** Name of the category's icon. */
  icon: string;
  childrenCategorie: CategoryNode[];
}

const ROOT = '0';

const ICONS: Record<string, string> = {
  1: 'a09-car-insurance',
  8: 'a74-house',
  11: 'b02-health-insurance',
  28: 'b03-accident-insurance',
  36: 'g15-appointment',
  40: 'b17-health-kit',
  46: 'a13-glass-insurance',
  50: 'f23-get-a-quote-new-products',
  60: 'b01-funeral-insurance',
  78: 'f02-open-claims',
  83: 'f36-policy-documents',
  84: 'b02-health-insurance',
  119: 'a08-third-party-liability',
  120: 'f03-report-damage',
  121: 'g52-site-mouse',
};
const OTHER_ICON = 'f15-my-documents';

/** Returns the two upper levels of categories that contain questions. A question appears in each of its categories. */
export function categoryTree(categories: readonly FaqCategory[], contents: readonly FaqContent[]): TopCategoryNode[] {
  // Ids are compared as strings throughout, so 8 and "8" mean the same category.
  const byId = new Map(categories.map((category) => [String(category.id), category]));
  // Keeps the order of the parent's list and drops ids that match no category, as well as
  // categories without a name.
  const childrenOf = (id: string) =>
    (byId.get(id)?.children ?? []).flatMap((child) => byId.get(String(child)) ?? []).filter(({ name }) => name);
  const node = ({ id, name = '' }: FaqCategory): CategoryNode => ({
    id: String(id),
    name,
    questions: contents.filter((content) => content.categories?.some((category) => String(category) === String(id))),
  });
  // Children are pruned before their parents, so a top category without questions of its own stays
  // if one of its children has some.
  return childrenOf(ROOT)
    .map((category) => ({
      ...node(category),
      icon: `faq/${ICONS[category.id] ?? OTHER_ICON}`,
      childrenCategorie: childrenOf(String(category.id))
        .map(node)
        .filter(({ questions }) => questions.length),
    }))
    .filter(({ questions, childrenCategorie }) => questions.length || childrenCategorie.length);
}
