/*
 * Shows the sub-categories of a local category as buttons with icons, five to a row, and reports
 * the tapped one to onSelect. The list itself is not filtered here; the caller does that.
 */
import type { LocalCategory, LocalSubCategory } from '#/services/platforms/DouyinApi.ts'
import { lateView } from '#/ui/lateView.tsx'

// Loaded late, since it brings a dictionary to find the icons by.
const LocalIcon = lateView(async () => (await import('./LocalIcon.tsx')).LocalIcon)

interface SubCategoriesProps {
  category: LocalCategory
  onSelect: (subCategory: LocalSubCategory) => void
}

/**
 * A category without children leaves the grid empty, and empty:hidden then removes its margin as
 * well. LocalIcon needs both titles, since the category names the folder and the sub-category the
 * file.
 */
export function SubCategories({ category, onSelect }: SubCategoriesProps) {
  return (
    <div className="mb-4 grid grid-cols-5 empty:hidden">
      {category.children.map((subCategory) => (
        <button
          key={subCategory.val}
          type="button"
          className="flex aspect-square min-w-0 flex-col items-center justify-center gap-1.5 px-0.5 text-xs active:opacity-60"
          onClick={() => onSelect(subCategory)}
        >
          <span className="size-7">
            <LocalIcon category={category.title} title={subCategory.title} />
          </span>
          <span className="max-w-full truncate">{subCategory.title}</span>
        </button>
      ))}
    </div>
  )
}
